namespace Trovano;

/// <summary>The managers of sound and effects in the game's scene.</summary>
static class MediaManagers
{
    /// <summary>The kinds of coins in a burst, each with the number of coins that it stands for, the smallest first.</summary>
    static readonly (string Style, int Value)[] coins = [("CopperCoin", 1), ("SilverCoin", 5), ("GoldCoin", 25)];

    /// <summary>All of these managers together, for scenes that show effects alone.</summary>
    [Template("Managers/Media")]
    static GameObject Build()
    {
        var media = new GameObject("Media");
        foreach (var manager in (GameObject[])[Ear(), EffectTemplates.BuildShared(), CoinBursts(), Combiner()]) media.Add(manager);
        return media;
    }

    [Template("Scene/AudioGlobal")]
    static GameObject Ear() => new GameObject("AudioGlobal").And<AudioGlobal>().And<SoundListener>();

    [Template("Scene/CoinEffectsManager")]
    static GameObject CoinBursts()
    {
        var bursts = new GameObject("CoinEffectsManager");
        CurrencyEffectDef[] kinds = [.. coins.Select(coin => new CurrencyEffectDef(
            bursts.Add(new GameObject(coin.Style)).Add<Particles>(p => (p.Style, p.PlaysWhenShown) = (ParticleStyle.Of(coin.Style), false)), coin.Value))];
        bursts.Add<CoinEffectsManager>(manager => manager.currencies = kinds);
        return bursts;
    }

    [Template("Scene/ChunkMeshCombiner")]
    static GameObject Combiner()
    {
        var combiner = new GameObject("ChunkMeshCombiner");
        GameObject cache = combiner.Add(new GameObject("cached chunks")), running = combiner.Add(new GameObject("chunks in use"));
        cache.On = false;
        combiner.Add<ChunkMeshCombiner>(manager => (manager.cacheRoot, manager.runtimeRoot) = (cache, running));
        return combiner;
    }
}
