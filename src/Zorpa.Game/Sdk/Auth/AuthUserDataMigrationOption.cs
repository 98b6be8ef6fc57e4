namespace Zorpa.Sdk;

/// <summary>What becomes of the data on this device when the account that signs in has data already.</summary>
public enum AuthUserDataMigrationOption { AuthLoadExistingUserData, AuthMigrateCurrentUserData, AuthMigrationUserCancel }
