/*
 * Three states of a download; an unset field reads as incomplete.
 */
namespace Trovano;

public enum ContentDownloadStatus { incomplete, complete, error }
