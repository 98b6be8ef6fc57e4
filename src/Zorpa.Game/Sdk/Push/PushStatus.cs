/*
 * Says whether push is on; PushStatusUnknow comes first, so a default value means unknown.
 */
namespace Zorpa.Sdk;

public enum PushStatus { PushStatusUnknow, PushStatusOn, PushStatusOff }
