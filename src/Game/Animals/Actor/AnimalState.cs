/*
 * What an animal is doing; a new one starts as running, the zero value.
 */
namespace Trovano;

public enum AnimalState { running, ridden, crashed, eaten, waitingForRecycle, launching, idle, knockback, falling, ignoreAll }
