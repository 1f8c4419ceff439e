namespace Trovano;

/// <summary>The mission panel of the zoo.</summary>
public sealed class UIMissionZoo : Component
{
    public bool isShown => false;

    /// <summary>The caller has hidden the zoo's buttons to make room for the panel.</summary>
    public void Show() => UIController.Instance.ShowDefaultView();

    public void Hide() { }
    public void OnZooTransition() { }
    public void OnGameTransition() { }
}
