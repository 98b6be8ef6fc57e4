/*
 * Writes sound banks and their listings into the download folder and asks which events can then be
 * heard. A listing names the events of the bank beside it, and SoundManager reads the listings
 * when it starts. So a test must call Download before Start, and Start again after a change.
 */
namespace Zorpa.Tests;

public sealed class SoundBankTests : GameTest
{
    private Folder Downloads => new(QuentaResources.GetDownloadSoundPath());

    [Fact]
    public void Downloaded_listings_tell_which_bank_has_an_event()
    {
        // Only the lines of events 7 and 9 count. The two broken lines are passed over, and the
        // empty one ends the list before gacha_get.
        Download("stage_a", "Event\tID\tName\n\t7\tphoto_collect\tsomething\r\n\t\t8\nonly one\n\t9\tui_click_global\n\n\t10\tgacha_get\n");
        Downloads.Write("stage_b.TXT", "Event\tID\tName\n\t1\tgacha_get\n"u8);
        Start();

        Assert.True(IsHeard("photo_collect"));
        // True because playing photo_collect had loaded the bank.
        Assert.True(Host.Sounds.Banks.Unload("stage_a"));
        Assert.True(IsHeard("ui_click_global"), "What came with the program wins.");
        Assert.True(IsHeard("gacha_get"), "Neither what stands after an empty line counts nor a file with another ending.");
        // Nothing to unload any more, which proves that the last two events came from other banks.
        Assert.False(Host.Sounds.Banks.Unload("stage_a"));
    }

    [Fact]
    public void Until_a_bank_is_downloaded_the_one_of_the_program_is_heard()
    {
        Start();
        Assert.True(IsHeard("gacha_get"));
        Download("gacha", "Event\tID\tName\n\t1\tphoto_collect\n");
        Start();
        // The downloaded listing doesn't name this event, and the program's own bank of that name
        // no longer steps in.
        Assert.False(IsHeard("gacha_get"));
        Assert.True(IsHeard("photo_collect"));
    }

    [Fact]
    public void A_bank_that_could_not_be_read_is_tried_again_after_a_new_start()
    {
        Download("stage_a", "Event\tID\tName\n\t1\tphoto_collect\n");
        // The listing stays intact, so the event is known but its bank can't be loaded.
        Downloads.Write("stage_a.bnk", "half a download"u8);
        Start();
        Assert.False(IsHeard("photo_collect"));
        Assert.Contains(Logged, text => text.Contains("\"stage_a\""));

        Download("stage_a", "Event\tID\tName\n\t1\tphoto_collect\n");
        Start();
        Assert.True(IsHeard("photo_collect"));
    }

    /// <summary>Any bank does as a downloaded one; this is the town's.</summary>
    private void Download(string bank, string listing)
    {
        Downloads.Write($"{bank}.bnk", File.ReadAllBytes($"{QuentaResources.GetInitSoundPath()}/town"));
        Downloads.Write($"{bank}.txt", System.Text.Encoding.UTF8.GetBytes(listing));
    }

    private void Start()
    {
        Host.Run(SoundManager.Init());
        Host.Step(20);
        Host.Run(SoundManager.MakeSoundMap(isDownloadPass: false));
        Host.Step(3);
    }

    /// <summary>
    /// PlaySfx calls back only if the sound is really played. Five steps leave time to load its
    /// bank.
    /// </summary>
    private bool IsHeard(string eventName)
    {
        var isHeard = false;
        SoundManager.PlaySfx(eventName, _ => isHeard = true);
        Host.Step(5);
        return isHeard;
    }
}
