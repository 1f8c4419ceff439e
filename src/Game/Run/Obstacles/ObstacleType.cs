/*
 * Sorts obstacles by kind; an Obstacle whose type is unset is AnyObstacle.
 */
namespace Trovano;

public enum ObstacleType { AnyObstacle, Rock, Tree, Shrub, Toilet }
