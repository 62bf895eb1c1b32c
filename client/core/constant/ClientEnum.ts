/** The constants that many screens share, from one place. */
export * from '#client/core/constant/activity';
export * from '#client/core/constant/attribute';
export * from '#client/core/constant/hero';
export * from '#client/core/constant/platform';
export * from '#client/core/constant/quality';
export * from '#client/core/constant/reward';
export * from '#client/core/constant/screen';
export * from '#client/core/constant/social';
