/*
 * Gives the bot an errand while the badge guide runs or a badge notice is in the scene, through a
 * list of wished buttons and a point to touch.
 */
namespace Trovano;

/// <summary>The bot follows the guide to its first decoration.</summary>
sealed class FollowTheBadgeGuide : Errand
{
    public override int Urgency => 120;
    public override bool IsLed => true;
    public override bool IsDue => BadgeManager.Existing is { IsGuiding: true } || Scene.First<BadgeNotice>() is not null;

    public override Wish[] Way =>
    [
        new("BadgeNotice/Go", 60), new("RewardUI/Take", 60), new("AlwaysPressable/Buy", 50), new("AlwaysPressable/Replace", 50),
        new("DecorationShipInfo/Close", 30), new("levelSelect/Back", 25), new("AlwaysPressable/Map", 20),
    ];

    /// <summary>
    /// Null without a guided place or main camera, and while the camera is being dragged.
    /// </summary>
    public override Vector2? Touch(Glass glass) =>
        DecorationManager.Existing?.GuidesTo is { } place && !CameraTargetZoo.Instance.dragging && Camera.Main is { } eye
            ? eye.ToScreen(place).AsVector2() : null;
}
