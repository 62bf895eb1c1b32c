/**
 * One fish: a spine starting on 'daiji', with FishModelComponent attached.
 */
export default <node name="fishModel" width={150} height={110} GameSpine={{ defaultAnimation: 'daiji' }} FishModelComponent={{}} />;
