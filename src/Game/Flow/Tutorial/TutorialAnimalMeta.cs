namespace Trovano;

public sealed partial class TutorialController
{
    /// <summary>An animal that takes part in the lesson.</summary>
    public sealed class TutorialAnimalMeta
    {
        public string animalId = "";

        /// <summary>The animal that the player gets when he catches this one. Empty if it is the same.</summary>
        public string redirectAnimalId = "";

        public Animal? animalInstance;

        /// <summary>Null if there is no such animal.</summary>
        public Animal? Spawn()
        {
            if (Known(animalId) is not { } variant) return null;
            animalInstance = AnimalSpawner.Instance.InstantiateAnimal(variant, useObjectPool: false, AnimalAnimationType.game);
            if (animalInstance is { } animal && Known(redirectAnimalId) is { } identity) animal.animalVariantMeta = identity;
            return animalInstance;
        }

        static AnimalVariantMeta? Known(string id) => id == "" ? null : AnimalManager.Instance.GetAnimalVariant(id);

        public void Remove()
        {
            animalInstance.Live?.Object.Destroy();
            animalInstance = null;
        }
    }
}
