/*
 * Gives callbacks one shape for outcomes, whatever type the error has.
 */
namespace Zorpa;

public interface IDownloaderResult<T>
{
    T error { get; }
    bool success { get; }
}
