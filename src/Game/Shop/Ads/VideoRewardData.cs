/*
 * Refuses a higher multiple for every type of advert.
 */
namespace Trovano;

public sealed class VideoRewardData
{
    public bool IsCanAddMultiples(AdvertLogicType type) => false;
}
