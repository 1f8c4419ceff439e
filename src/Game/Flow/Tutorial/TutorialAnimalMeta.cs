namespace Trovano;

public sealed partial class TutorialController
{
    /// <summary>An animal that has a part in the lesson.</summary>
    public sealed class TutorialAnimalMeta
    {
        public string animalId = "";

        /// <summary>As whom it counts when it is caught; empty for as itself.</summary>
        public string redirectAnimalId = "";

        public Animal? animalInstance;

        /// <summary>None, if nobody knows such an animal.</summary>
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
