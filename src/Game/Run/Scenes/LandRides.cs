namespace Trovano;

/// <summary>Scenes that ride to a certain drawn piece of track, and stop at the first one that is laid.</summary>
abstract class LandRides : GameScenes
{
    /// <param name="metres">How far the rider has come on the piece when the picture is taken.</param>
    protected void Ride(Area area, string zone, string piece, float metres, ulong seed)
    {
        const float atTheLatest = 40, aFewFrames = 0.05f;
        World.Seed(seed);
        OpenGame();
        CheatOptions.Current.IsInvincible = true;
        // The zoo has all animals already. Catching a new one would turn the camera to the rider's face, away from the land.
        foreach (var skin in AnimalManager.Instance.SpeciesOf(area).SelectMany(static species => species.animalVariantsMeta))
            ZooManager.Instance.AddDatabaseAnimal(skin.id);
        int index = Array.IndexOf(WorldPlan.Of(area.ToString()).Zones, zone);
        Show(new GameObject("run").And<QuickRun>(run => (run.area, run.headStart, run.onlyPiece) = (area, index * 1000 + (index > 0 ? 10 : 0), piece)));
        Show(new GameObject("finger").And<PlayingFinger>());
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
