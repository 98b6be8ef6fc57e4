/*
 * Common base of what ServiceManager lends, where type() lets the holder of a plain Service tell
 * which one it has.
 */
namespace Zorpa.Sdk;

public abstract class Service : PlatformObject
{
    public abstract ServiceType type();
}
