import { HeroAttrItemComponent } from '#client/pieces/item/HeroAttrItemComponent';
import { RefClass } from '#client/extension/basecore/RefDecorator';

/** What a fish lends a hero, or a fisher has learnt. */
@RefClass
export class FishAttrItemComponent extends HeroAttrItemComponent {}
