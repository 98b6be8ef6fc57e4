/*
 * A named List of UserProfile that adds nothing of its own.
 */
namespace Zorpa.Sdk;

public sealed class UserProfileList : List<UserProfile>;
