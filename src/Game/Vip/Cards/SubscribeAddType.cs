/*
 * SubscribeAddModel.Parse matches these names in text, so renaming one makes it reject the old
 * word.
 */
namespace Trovano;

public enum SubscribeAddType { Replace, Combine }
