/** Every component that a prefab can name. A new one adds its line here. */
import type { Component } from '#engine/Component';
import '#engine/components';
import { componentClasses } from '#prefab/instantiate';
import '#client/component/button/ColorCostBtnComponent';
import '#client/component/button/CommonButtonComponent';
import '#client/component/button/ComponentEventHandler';
import '#client/component/ui/item/BaseItem';
import '#client/component/ui/item/RewardItem';
import '#client/component/ui/item/SelectFilterItemDataComponent';
import '#client/core/entity/loaders';
import { findClass } from '#client/extension/basecore/RefDecorator';
import '#client/extension/components/BlackEffect';
import '#client/extension/components/GameBtn/GameButton';
import '#client/extension/components/GameLabel';
import '#client/extension/components/GameRichText';
import '#client/extension/components/GameRichTextTouchHelper';
import '#client/extension/components/GameSpine';
import '#client/extension/components/GameSprite';
import '#client/extension/components/GrayEffect';
import '#client/extension/game/MathLabel';
import '#client/extension/list/ListView';
import '#client/extension/list/ScrollerListComponent';
import '#client/extension/list/TabBarComponent';
import '#client/extension/list/TabBarItemComponent';
import '#client/extension/ui/ViewStackComponent';

componentClasses.find = (name) => findClass<Component>(name);
