namespace Trovano;

/// <summary>The pieces that a land is known by, each laid after the first piece of its run.</summary>
sealed class LandScenes : Scenes
{
    [Scene] void ArcticCrevasse() => Ride(Area.arctic, "glacier", "crevasse", metres: 4, seed: 6);
    [Scene] void ArcticRim() => Ride(Area.arctic, "glacier", "rim", metres: 16, seed: 4);
    [Scene] void ArcticVault() => Ride(Area.arctic, "glacier", "vault", metres: 8, seed: 4);
    [Scene] void ArcticFrozenRiver() => Ride(Area.arctic, "glacier", "frozenRiver", metres: 6, seed: 7);
    [Scene] void ArcticFork() => Ride(Area.arctic, "glacier", "fork", metres: 14, seed: 4);
    [Scene] void ArcticBrokenSea() => Ride(Area.arctic, "floes", "brokenSea", metres: 4, seed: 4);

    [Scene] void OlympusTwoBridges() => Ride(Area.olympus, "skyroad", "twoBridges", metres: 10, seed: 9);
    [Scene] void OlympusStairOfIslands() => Ride(Area.olympus, "skyroad", "stairOfIslands", metres: 10, seed: 9);
    [Scene] void OlympusThunderSquare() => Ride(Area.olympus, "skyroad", "thunderSquare", metres: 10, seed: 3);
    [Scene] void OlympusColonnade() => Ride(Area.olympus, "skyroad", "colonnade", metres: 12, seed: 12);
    [Scene] void OlympusPromenade() => Ride(Area.olympus, "skyroad", "promenade", metres: 6, seed: 12);

    [Scene] void JungleGreenTunnel() => Ride(Area.jungle, "plain", "greenTunnel", metres: 10, seed: 3);
    [Scene] void JungleRoots() => Ride(Area.jungle, "plain", "roots", metres: 12, seed: 3);
    [Scene] void JungleStream() => Ride(Area.jungle, "plain", "stream", metres: 10, seed: 3);
    [Scene] void JungleRopeBridges() => Ride(Area.jungle, "temple", "ropeBridges", metres: 8, seed: 6);
    [Scene] void JungleFallenCourt() => Ride(Area.jungle, "temple", "fallenCourt", metres: 4, seed: 3);
    [Scene] void JungleGates() => Ride(Area.jungle, "temple", "gates", metres: 4, seed: 3);
    [Scene] void JungleWell() => Ride(Area.jungle, "temple", "well", metres: 8, seed: 3);

    [Scene] void JurassicRibs() => Ride(Area.jurassic, "plain", "ribs", metres: 14, seed: 3);
    [Scene] void JurassicLavaRiver() => Ride(Area.jurassic, "lava", "lavaRiver", metres: 4, seed: 5);
    [Scene] void JurassicSpine() => Ride(Area.jurassic, "lava", "spine", metres: 10, seed: 8);
    [Scene] void JurassicStarfall() => Ride(Area.jurassic, "lava", "starfall", metres: 16, seed: 3);
    [Scene] void JurassicCaldera() => Ride(Area.jurassic, "lava", "caldera", metres: 10, seed: 7);

    [Scene] void OceanAbyss() => Ride(Area.ocean, "trench", "abyss", metres: 8, seed: 4);
    [Scene] void OceanCoralWalls() => Ride(Area.ocean, "trench", "coralWalls", metres: 6, seed: 4);
    [Scene] void OceanThroughTheWreck() => Ride(Area.ocean, "trench", "throughTheWreck", metres: 2, seed: 3);
    [Scene] void OceanGardenOfFans() => Ride(Area.ocean, "trench", "gardenOfFans", metres: 8, seed: 4);

    [Scene] void AlpineHairpin() => Ride(Area.alpine, "pass", "hairpin", metres: 4, seed: 3);
    [Scene] void AlpineLandslide() => Ride(Area.alpine, "pass", "landslide", metres: 8, seed: 5);
    [Scene] void AlpineMine() => Ride(Area.alpine, "pass", "mine", metres: 20, seed: 3);
    [Scene] void AlpineHangingBridge() => Ride(Area.alpine, "pass", "hangingBridge", metres: 8, seed: 3);

    [Scene] void GreatwallStairs() => Ride(Area.greatwall, "wallway", "stairs", metres: 2, seed: 4);
    [Scene] void GreatwallVolleys() => Ride(Area.greatwall, "wallway", "volleys", metres: 10, seed: 5);
    [Scene] void GreatwallSerpent() => Ride(Area.greatwall, "wallway", "serpent", metres: 8, seed: 2);
    [Scene] void GreatwallBreach() => Ride(Area.greatwall, "wallway", "breach", metres: 8, seed: 4);

    [Scene] void InsectWebs() => Ride(Area.insect, "webs", "webs", metres: 6, seed: 5);
    [Scene] void InsectBricks() => Ride(Area.insect, "webs", "bricks", metres: 8, seed: 5);
    [Scene] void InsectDrain() => Ride(Area.insect, "webs", "drain", metres: 6, seed: 5);

    [Scene] void OutbackShafts() => Ride(Area.outback, "opal", "shafts", metres: 4, seed: 2);
    [Scene] void OutbackLongRoad() => Ride(Area.outback, "opal", "longRoad", metres: 2, seed: 9);

    /// <param name="metres">From the beginning of the piece to the rider in the moment to be seen.</param>
    void Ride(Area area, string zone, string piece, float metres, ulong seed)
    {
        const float atTheLatest = 40, aFewFrames = 0.05f;
        World.Seed(seed);
        Camera.Object.On = false;
        Preferences.SetInt("PrivacyPopUpShown", 1);
        Show(Resources.Build("Scenes/GameScene")!);
        CheatOptions.Current.IsInvincible = true;
        int index = Array.IndexOf(WorldPlan.Of(area.ToString()).Zones, zone);
        Show(new GameObject("run").And<QuickRun>(run => (run.area, run.headStart, run.onlyPiece) = (area, index * 1000 + (index > 0 ? 10 : 0), piece)));
        Show(new GameObject("finger").And<PlayingFinger>(static f => f.staysOn = true));
        Scene.First<UIController>()!.Object.Find("CANVAS")!.On = false;
        Show(new GameObject("view").And<At>(view => (view.Piece, view.Metres, view.Found) = (piece, metres, () => Seconds = (float)Time.Real + aFewFrames)));
        Seconds = atTheLatest;
    }

    sealed class At : Component
    {
        public string Piece = "";
        public float Metres;
        public Action? Found;

        public override void OnUpdate()
        {
            if (Player.Existing is not { state: PlayerState.riding } rider || LevelSpawner.Existing is not { } track) return;
            foreach (var block in track.currentBlocks)
            {
                if (block.combinedInstance is not { } laid || laid.Name != $"{Piece} [CMC]" || rider.Position.Z < laid.Position.Z + Metres) continue;
                Found?.Invoke();
                Enabled = false;
                return;
            }
        }
    }
}
