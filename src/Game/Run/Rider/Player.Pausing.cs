namespace Trovano;

// With a mouse, the player has to let go of his steed to press the pause button. That is no wish to jump.
public sealed partial class Player
{
    /// <summary>How many seconds the way to the pause button can take.</summary>
    const double SecondsToTheButton = 1;

    /// <summary>When the player has let go of his steed.</summary>
    double letGoAt = double.MinValue;

    /// <summary>Puts the rider back into the saddle if he has jumped off only to pause.</summary>
    public void TakeBackTheJump()
    {
        if (state != PlayerState.flying || Time.Real - letGoAt > SecondsToTheButton || lastAnimalRidden.Live is not { } left || !CanBeMounted(left)) return;
        landingRange?.LetGo(0);
        rope.Live?.SwitchOffRope();
        Object.LocalRotation = Quaternion.Identity;
        Position = (left.playerJoint ?? left.Object).Position;
        Ride(left, false);
        state = PlayerState.riding;
        SetAnimTrigger("isLanded");
        timeScale?.ModifyScale(1);
    }

    /// <summary>After a pause no finger has to lie on the screen until the next jump, because the player has just pressed a button.</summary>
    public void RideOnAfterThePause()
    {
        ignoreInputThisFrame = true;
        if (state == PlayerState.riding) leftFirstAnimal = false;
    }
}
