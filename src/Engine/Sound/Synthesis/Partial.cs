namespace Engine.Sound;

/// <summary>One of the tones in which a struck thing rings, relative to its main tone.</summary>
readonly record struct Partial(float Ratio, float Level, float Decay)
{
    /// <summary>The tones of each material.</summary>
    public static readonly Dictionary<string, Partial[]> Materials = new()
    {
        ["marimba"] = [new(1, 1, 1), new(3.93f, .28f, .32f), new(9.6f, .12f, .10f), new(2, .03f, .6f)],
        ["kalimba"] = [new(1, 1, 1), new(2, .10f, .7f), new(5.4f, .16f, .22f), new(6.27f, .12f, .15f)],
        ["key"] = [new(1, 1, 1), new(.5f, .12f, .5f), new(2.76f, .42f, .42f), new(5.4f, .3f, .2f), new(8.9f, .15f, .1f)],
        ["glock"] = [new(1, 1, 1), new(2.756f, .3f, .5f), new(5.404f, .16f, .25f), new(8.93f, .07f, .12f)],
        ["vibes"] = [new(1, 1, 1), new(3.98f, .22f, .45f), new(10.2f, .05f, .12f)],
        ["bell"] =
        [
            new(.5f, .35f, 1.2f), new(1, 1, 1), new(1.19f, .35f, .8f), new(1.5f, .22f, .7f), new(2, .5f, .6f), new(2.74f, .25f, .4f), new(3.76f, .16f, .3f)
        ],
        ["coin"] = [new(1, 1, 1), new(1.505f, .65f, .9f), new(2.42f, .35f, .5f), new(3.7f, .2f, .35f)],
        ["block"] = [new(1, 1, 1), new(1.47f, .5f, .7f), new(2.9f, .2f, .4f)],
        ["crate"] = [new(1, 1, 1), new(1.62f, .8f, .9f), new(2.31f, .6f, .7f), new(3.4f, .5f, .55f), new(4.7f, .35f, .4f), new(6.6f, .25f, .3f)],
        ["stone"] = [new(1, 1, 1), new(1.83f, .7f, .7f), new(2.71f, .55f, .5f), new(4.1f, .4f, .4f), new(5.9f, .3f, .3f)],
        ["sheet"] = [new(1, 1, 1), new(1.41f, .8f, 1.1f), new(2.09f, .7f, .9f), new(2.83f, .6f, .8f), new(4.17f, .5f, .6f), new(5.43f, .4f, .5f)],
    };
}
