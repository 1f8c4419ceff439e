namespace Trovano;

/// <summary>Scenes that show a page of models.</summary>
abstract class ShowcaseScenes : Scenes
{
    protected Showcase Open(int width, int height, float pitchDegrees = 24)
    {
        Size = (width, height);
        var page = new Showcase(Camera, new(width, height), pitchDegrees);
        Show(page.Models);
        Show(page.Captions);
        return page;
    }

    /// <summary>Stops a model at one moment of a move. The moment is from 0 to 1.</summary>
    protected static Animator Freeze(GameObject model, AnimatorController moves, string state, float moment)
    {
        var animator = model.Get<Animator>()!;
        animator.Controller = moves;
        animator.SetFloat("runAnimScale", 1);
        animator.Play(state, time: moment);
        animator.Speed = 0;
        return animator;
    }
}
