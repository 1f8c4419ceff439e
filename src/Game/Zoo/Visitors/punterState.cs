/*
 * Tells looking, walking, merging in or out and running apart.
 */
namespace Trovano;

public enum punterState { looking, walking, mergingIn, mergingOut, running, runToCarriage }
