namespace Engine;

/// <summary>A row of stars, of which some are won.</summary>
public sealed class Stars : Component
{
    int won;

    public int Won
    {
        get => won;
        set
        {
            won = value;
            int place = 0;
            foreach (var star in Object.Children) star.Get<Image>()!.Sprite = place++ < won ? "star" : "starEmpty";
        }
    }
}
