using System.Numerics;

namespace Zorpa;

/// <summary>Tells the player that files of the game are damaged. It needs none of them, because nobody knows which are whole.</summary>
internal static class DamageNotice
{
    private const string Key = "#warning_files_damaged", InEnglish = "Some of the game's files are damaged. Please install the game again.";

    private static readonly Colour Dimmer = Colour.Parse("#3B2E4A99"), Paper = Colour.Parse("#FFF8E7"), Ink = Colour.Parse("#3B2E4A");
    private static readonly Gradient Leaf = Gradient.Parse("#8EDB55 #5FBE32");

    /// <summary>Over whatever can be seen. A tap leads back to the game, or ends it where it couldn't even begin.</summary>
    public static void Show(Host host)
    {
        var hasBegun = host.MainCamera.Exists();
        if (!hasBegun) new SceneObject("Camera").Add<Camera>();
        var notice = new SceneObject("Damage notice");
        var canvas = notice.Add<Canvas>();
        // Above all messages of the game itself.
        (canvas.DrawingLayer, canvas.Order) = (SortingLayer.COVER, 1);
        host.Scenes.Keep(notice);

        var dimmer = Add<Shape>(new Vector2(4000), 0);
        dimmer.Fill = Dimmer;
        dimmer.Object.Add<Button>().Clicked += hasBegun ? notice.Destroy : host.Quit;
        Paint(Paper, new Vector2(496, 340), 0, roundness: 40);
        Write(Read(), Ink, new Vector2(416, 180), 50);
        Paint(Leaf, new Vector2(240, 76), -100, roundness: 28);
        Write("OK", Colour.White, new Vector2(240, 76), -100);

        void Paint(Gradient fill, Vector2 size, float height, float roundness)
        {
            var shape = Add<Shape>(size, height);
            (shape.Fill, shape.Roundness, shape.IsTouchable) = (fill, roundness, false);
        }

        void Write(string words, Colour colour, Vector2 size, float height)
        {
            var text = Add<Text>(size, height);
            (text.Value, text.Colour, text.IsBalanced) = (words, colour, true);
        }

        T Add<T>(Vector2 size, float height) where T : Component, new()
        {
            var part = new SceneObject(typeof(T).Name, notice);
            var area = part.Add<Area>();
            (area.SizeDelta, area.AnchoredPosition) = (size, new Vector2(0, height));
            return part.Add<T>();
        }
    }

    private static string Read()
    {
        try
        {
            // Where the game couldn't begin, nobody has opened its texts.
            if (Localizator.ToLocalString(Key) == Key) Localizator.PreInit();
            return Localizator.ToLocalString(Key);
        }
        catch (Exception)
        {
            // They are among the damaged files.
            return InEnglish;
        }
    }
}
