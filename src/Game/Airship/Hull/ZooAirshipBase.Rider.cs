namespace Trovano;

public partial class ZooAirshipBase
{
    /// <summary>Measured from the cannon.</summary>
    static readonly Vector3 besideCannon = new(6.5f, 0, -4);
    const float FacesVisitors = 215;

    /// <summary>Between two runs the rider stands beside the cannon and looks along the ship.</summary>
    public void WelcomeRider()
    {
        if (cannonRoot is not { } cannon || Player.Existing is not { } rider || GM.Instance.gameState == GameState.Game) return;
        (rider.Position, rider.Object.Euler) = (cannon.Position + besideCannon, new(0, FacesVisitors, 0));
        rider.landingRange.Live?.Object.On = false;
        rider.SetAnimTrigger("isIdle");
    }

    /// <summary>
    /// Beside the cannon he is as large as the crew. Anywhere else he has his own size. That is asked in every frame, because many things take him
    /// away: the wardrobe, the stage for new hats, the cannon, a lesson.
    /// </summary>
    void SizeRider()
    {
        if (cannonRoot is not { } cannon || Player.Existing is not { } rider) return;
        bool isOnDeck = Vector3.Distance(rider.Position, cannon.Position + besideCannon) < 1;
        rider.Object.LocalScale = new(isOnDeck ? VisitorTemplates.Size : 1);
    }

    public override void OnDestroy() => Player.Existing?.Object.LocalScale = Vector3.One;
}
