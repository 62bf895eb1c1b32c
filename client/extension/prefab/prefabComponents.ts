import { findClass } from '#client/extension/basecore/RefDecorator';
import type { Component } from '#engine/Component';
import { componentClasses } from '#prefab/instantiate';

// Prefabs name the game's components as these have registered themselves.
componentClasses.find = (name) => findClass<Component>(name);
