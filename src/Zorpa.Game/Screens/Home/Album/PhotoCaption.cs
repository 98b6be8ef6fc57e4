using System.Collections;

namespace Zorpa;

/// <summary>What is written about a photo that is shown large.</summary>
internal static class PhotoCaption
{
    private const float TEXT_ALL_TIME = 0.4f;

    /// <summary>What the tape is longer than its words.</summary>
    private const float TitleMargin = 10;

    public static string StoryOf(string photoId) => Localizator.ToLocalString($"#{photoId}_desc");

    public static void ShowTitle(Text title, Area tape, string photoId)
    {
        title.Value = Localizator.ToLocalString($"#{photoId}_title");
        tape.Resize(tape.Size with { X = title.PreferredWidth + title.Transform.LocalPosition.X + TitleMargin });
    }

    /// <summary>However much there is to say, it takes the same time, so several letters can come in one step.</summary>
    public static IEnumerator Type(Text story, string photoId)
    {
        SoundManager.PlaySfx("photo_typing_01");
        var words = StoryOf(photoId);
        var typed = 0;
        for (var time = story.Host.Clock.Delta; typed < words.Length; time += story.Host.Clock.Delta)
        {
            yield return null;
            typed = (int)Math.Min(words.Length, time / TEXT_ALL_TIME * words.Length);
            story.Value = words[..typed];
            SoundManager.PlaySfx("photo_typing_02");
        }
    }
}
