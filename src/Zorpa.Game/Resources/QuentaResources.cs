namespace Zorpa;

[Later("the catalogue")]
public static partial class QuentaResources
{
    public static string? GetMasterTable(string tableFilePath) => GetBuiltInFile(tableFilePath);

    public static string? GetBuiltInFile(string path) => Host.Current.Assets.Find<string>($"nonassetbundles/{path}");
}
