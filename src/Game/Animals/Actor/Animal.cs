namespace Trovano;

/// <summary>An animal of the run, or the same one in its pen.</summary>
[Order(-40)]
public class Animal : Component
{
    public AnimalState state;
    public AnimalVariantMetaBase? animalVariantMeta;
    public GameObject? playerJoint;
    public Vector3 playerJointOffset;
    public Animator? anim;
    public float randomSpeedModifier;
    public int AnimalExpValue, weight;
    public bool isBreedingMatch, isInIce;
    public ZooAnimal? zooAnimal;

    public virtual void Init(Vector3 position, float rotation, bool startAnimal) { }
    public virtual void GamePaused() { }
    public virtual void GameUnpaused() { }
    public virtual void RecycleAnimal() => Pools.Return(Object);
    public virtual float GetCurrentSpeed() => 0;
    public void SetAnimBool(string name, bool value) => anim.Live?.SetBool(name, value);
    public void SetAnimTrigger(string name) => anim.Live?.SetTrigger(name);
}
