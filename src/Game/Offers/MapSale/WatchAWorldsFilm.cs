namespace Trovano;

/// <summary>The bot looks at the film of a world that it does not own yet. That world is then for sale at a lower price.</summary>
sealed class WatchAWorldsFilm : Errand
{
    static MapDiscountManager Sale => MapDiscountManager.Instance;

    public override int Urgency => 50;
    public override bool IsDue => GM.Instance.gameState == GameState.Zoo && Sale is { CanBegin: true, IsPlayKTVideo: false };

    public override Wish[] Way => [new("AreaFilm", 60), new("shopWorlds", 40), new("bar_bot/Shop", 20)];
}
