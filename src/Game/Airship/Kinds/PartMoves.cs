namespace Trovano;

/// <summary>The animation of new parts on the deck.</summary>
static class PartMoves
{
    const float Seconds = 0.7f;

    /// <summary>The trigger "upgrade" lets the object grow quickly from nothing to its full size.</summary>
    public static AnimatorController PopUp => popUp.Value;
    static readonly PerGame<AnimatorController> popUp = new(MakePopUp);

    static AnimatorController MakePopUp()
    {
        var controller = new AnimatorController();
        var layer = controller.Layer();
        layer.State("still", new("still", 1, true));
        layer.State("upgrade", new("upgrade", Seconds)
        {
            Pose = static (animator, seconds, _) => animator.Object.LocalScale = new(Ease.BackOut(Math.Clamp(seconds / Seconds, 0, 1))),
        });
        layer.On("upgrade", "upgrade", 0).After("upgrade", "still", 0);
        return controller;
    }
}
