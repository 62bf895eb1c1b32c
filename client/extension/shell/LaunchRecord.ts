/** What the page or the app around the game gives it at launch. */
export interface LaunchRecord {
  /** The address of the centre host. */
  HttpSerever?: string;
  /** The platform code. */
  AgentCode?: string;
  zone?: string;
  /** Use the zone's test platform code. */
  zoneSelect?: boolean;
  clientType?: number;
  /** Accounts come from the platform's login. */
  useThirdSystem?: boolean;
  loginChannelType?: number;
  skipSdk?: number;
  project?: string;
  /** Of the package. */
  version?: string;
  JSVer?: string;
  resourceVer?: string;
  /** Some bundles are outside the package, on `RemoteResHost`. */
  isSmallPkg?: boolean;
  RemoteResHost?: string;
  checkConfig?: Record<string, unknown>;
  /** Ids of features that the platform hides. */
  blockModules?: number[];
}

/** Agreed between client and services of one deployment, and given to the client with it. */
export interface DeploymentSettings {
  signKey: string;
  clientPassword: string;
  deviceId: string;
  /** There is no platform behind this host: purchases, shares and advertisements are only played. */
  standsInForPlatform?: boolean;
  /** Addresses of the players' forums, by zone. */
  forums?: Record<string, string>;
  /** The game's pages elsewhere: `facebook`, `naver`, `twitter`. */
  pages?: Record<string, string>;
  /** Where Japanese players write to the customer service. */
  questionForm?: string;
}
