/*
 * Lets callers reach the storage without depending on the class behind it.
 */
namespace Trovano;

public interface ICloudProvider
{
    ICloudStorageProvider Storage { get; }
}
