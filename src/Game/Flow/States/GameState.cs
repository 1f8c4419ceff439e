/*
 * Names the player's place; GM begins in Zoo, although Game is the default.
 */
namespace Trovano;

public enum GameState { Game, Zoo, Transitioning, Paused }
