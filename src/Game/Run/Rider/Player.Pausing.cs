namespace Trovano;

// With a mouse, the player has to let go of his steed to press the pause button. That is no wish to jump.
public sealed partial class Player
{
    /// <summary>How many seconds the way to the pause button can take.</summary>
    const double SecondsToTheButton = 1;

    /// <summary>When the player has jumped by lifting the mouse button or his finger, which is how he also comes to the pause button.</summary>
    double letGoAt = double.MinValue;

    /// <summary>What the jump takes from the ride.</summary>
    (Animal.Mood Mood, bool IsMatch, float? Caught, bool EarnsToken, Animal? RiddenBefore) beforeTheJump;

    void LetGo(float angle)
    {
        float? caught = AnimalCaptureController.Instance is { currentState: CaptureState.capturing } capture ? capture.captureTimer : null;
        // Only a catch and a festival's token show the ring.
        bool earnsToken = caught is null && UIController.Instance.showCaptureRing;
        if (steed.Live is { } left) beforeTheJump = (left.Feeling, left.isBreedingMatch, caught, earnsToken, lastAnimalRidden);
        StartJump(angle);
        letGoAt = Time.Real;
    }

    /// <summary>
    /// Puts the rider back into the saddle if he has jumped off only to press the pause button. The ride goes on as it was: this is no landing.
    /// </summary>
    public void TakeBackTheJump()
    {
        if (Time.Real - letGoAt > SecondsToTheButton) return;
        if (state == PlayerState.riding) steed.Live?.TakeBackTheThrow(beforeTheJump.Mood);
        if (state != PlayerState.flying || lastAnimalRidden.Live is not { } left || !CanBeMounted(left)) return;
        var (mood, isMatch, caught, earnsToken, riddenBefore) = beforeTheJump;
        landingRange?.LetGo(0);
        rope.Live?.SwitchOffRope();
        Object.LocalRotation = Quaternion.Identity;
        if (isMatch) left.isBreedingMatch = BreedingManager.Instance.hasMarkedAnimalForBreeding = true;
        Ride(left, startingAnimal: true);
        left.SetAnimBool("isIdle", false);
        left.Feeling = mood;
        Position = (left.playerJoint ?? left.Object).Position;
        if (caught is { } seconds) AnimalCaptureController.Instance.GoOn(left, seconds);
        lastAnimalRidden = riddenBefore;
        state = PlayerState.riding;
        if (earnsToken) SpecialEventManager.Instance.OnRide(left, startingAnimal: false);
        // Without a rider the steed has run wherever it liked.
        startImmunityTimer = RunFeel.Tuned.Landing.SafeSeconds;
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
