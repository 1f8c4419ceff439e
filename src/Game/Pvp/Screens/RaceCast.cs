namespace Trovano;

/// <summary>Racers as the screens show them: alive, on their animals.</summary>
static class RaceCast
{
    /// <summary>The rider's look is given as in a recorded race: "F_2_0_7".</summary>
    public static GameObject Mounted(string animalId, string skinInfo)
    {
        string species = AnimalTemplates.SpeciesOf(animalId) ?? "buffalo";
        var steed = AnimalLook.Build(species, animalId);
        var rider = PlayerCustomizerBase.Build(RiderMoves.On(species), looks => PVPPlayer.ApplySkinInfo(looks, skinInfo == "" ? "F_0_0_0" : skinInfo));
        rider.Get<Animator>()!.SetTrigger("isSittingStill");
        steed.Find("playerJoint")!.Add(rider);
        if (steed.Get<Saddle>() is { Cloth: { } cloth }) cloth.On = true;
        return steed;
    }

    /// <summary>The player as he will look in his next race.</summary>
    public static GameObject Player() => PlayerOn(PVPManager.Instance.data.StartingAnimal, PVPManager.Instance.data.StartingHat);

    /// <summary>The player with his prizes: on the animal and under the hat that he has won, if they are among them.</summary>
    public static GameObject Winner(List<RewardInfo> prizes)
    {
        var data = PVPManager.Instance.data;
        return PlayerOn(Won(RewardType.Animal) ?? data.StartingAnimal, Won(RewardType.Hat) ?? data.StartingHat);

        string? Won(RewardType type) => prizes.Find(prize => prize.Type == type)?.GoodsId;
    }

    static GameObject PlayerOn(string animal, string hatName)
    {
        var look = PlayerCustomizer.Instance;
        int hat = HatManager.Instance.GetHatIndexByName(hatName);
        return Mounted(animal, $"{(look.isMale ? "M" : "F")}_{look.skinIndex}_{look.clothesIndex}_{(hat >= 0 ? hat : look.hatIndex)}");
    }

    public static GameObject Of(PVPRecordData ride) => Mounted(ride.animalData.FirstOrDefault()?.animalId ?? "buffalo0", ride.skinInfo);
}
