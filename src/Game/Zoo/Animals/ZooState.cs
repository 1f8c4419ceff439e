/*
 * Decides which update method a ZooAnimal runs each frame.
 */
namespace Trovano;

/// <summary>
/// Spawning is zero, so an unset state means Spawning.
/// </summary>
public enum ZooState { Spawning, Despawning, Idle, Walking, Special }
