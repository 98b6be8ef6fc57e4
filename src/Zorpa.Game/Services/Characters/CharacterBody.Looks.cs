/*
 * Works out how a character is coloured and writes it to its renderers. The colour, the light
 * around and the unlit switch are kept in fields, and Paint combines them into each part's Tint
 * and Light, so a change to any of them must be followed by Paint. Grey is apart from this and
 * goes straight to the parts. Flash and Select are routines that change the colour frame by frame,
 * and the Stop methods end them and put the default back.
 */
using System.Collections;

namespace Zorpa;

// Its colours: those of a friend whom the player has or lacks, and what shines or pulses.
public sealed partial class CharacterBody
{
    /// <summary>
    /// Seconds from dark to bright; a whole pulse takes twice as long, 1 second.
    /// </summary>
    private const float SELECT_TIME = 0.5f;

    /// <summary>
    /// The neutral point of Paint: at this colour the tint is 1 and the added light 0.
    /// </summary>
    private static readonly Colour DEFAULT_COLOR = new(127 / 255f, 127 / 255f, 127 / 255f);
    private static readonly Colour SELECT_COLOR = new(200 / 255f, 200 / 255f, 200 / 255f);
    /// <summary>
    /// Just above DEFAULT_COLOR (0.5 against about 0.498), so a finished flash leaves a full tint
    /// and a light of about 0.004.
    /// </summary>
    private static readonly Colour FLASH_END_COLOR = new(0.5f, 0.5f, 0.5f);

    private Colour _colour = DEFAULT_COLOR;
    private Colour _limLight = Colour.White;
    private bool _isUnlit;
    private Routine? _flashCycle;
    private Routine? _selectCycle;

    public void SetBaseColor() => SetShaderFloat("_GrayScale", 0);

    public void SetGrayScale() => SetShaderFloat("_GrayScale", 1);

    /// <summary>The light around doesn't reach it.</summary>
    public void SetUnlit() => SetShaderFloat("_Unlit", 1);

    public void ResetUnlit() => SetShaderFloat("_Unlit", 0);

    /// <summary>The colour of the light around.</summary>
    public void SetLimLightColor(Colour colour) => SetShaderColor("_MatColor", colour);

    /// <summary>A middle grey is as it was drawn; darker dims it, and white leaves nothing but light.</summary>
    public void SetShaderColor(Colour colour) => SetShaderColor("_Color", colour);

    /// <summary>
    /// Gives the kept colour and doesn't ask the parts. Without parts it is black.
    /// </summary>
    public Colour GetShaderColor() => _renderers.Count == 0 ? Colour.Black : _colour;

    public void SetShaderFloat(string property, float value)
    {
        switch (property)
        {
            case "_GrayScale":
                // Not kept in a field, so neither Paint nor ResetLook touches it. SetUp clears it
                // through SetHaveCharacter.
                foreach (var part in _renderers)
                    if (part.Exists()) part.IsGrey = value > 0.5f;
                break;
            case "_Unlit":
                _isUnlit = value > 0.5f;
                Paint();
                break;
        }
    }

    public void SetShaderColor(string property, Colour colour)
    {
        switch (property)
        {
            case "_Color": _colour = colour; break;
            case "_MatColor": _limLight = colour; break;
        }
        // Needed since the parts hold finished values and don't see the fields change.
        Paint();
    }

    /// <summary>To white and back.</summary>
    public void PlayFlash(float onTime, float holdTime, float offTime)
    {
        // Only stops the routine and leaves the colour, so a new flash goes on from where the old
        // one was.
        Util.Stop(_flashCycle);
        _flashCycle = Util.Run(Flash(onTime, holdTime, offTime));
    }

    /// <summary>Brighter and darker until <see cref="StopSelect"/>.</summary>
    public void PlaySelect()
    {
        StopSelect();
        _selectCycle = Util.Run(Select());
    }

    public void StopSelect()
    {
        // Without a pulse the colour must stay, as somebody else may have set it.
        if (_selectCycle is null) return;
        Util.Stop(_selectCycle);
        _selectCycle = null;
        SetShaderColor(DEFAULT_COLOR);
    }

    private void StopFlash()
    {
        if (_flashCycle is null) return;
        Util.Stop(_flashCycle);
        _flashCycle = null;
        SetShaderColor(DEFAULT_COLOR);
    }

    private void ResetLook()
    {
        // The routines stop first, or they could paint over the reset colour in a later frame.
        StopFlash();
        StopSelect();
        (_colour, _limLight, _isUnlit) = (DEFAULT_COLOR, Colour.White, false);
        Paint();
    }

    private IEnumerator Flash(float onTime, float holdTime, float offTime)
    {
        // Blend's steps are passed on one by one, so each of them takes a frame of this routine.
        foreach (var step in Blend(Colour.White, onTime)) yield return step;
        yield return Util.WaitForSeconds(holdTime);
        foreach (var step in Blend(FLASH_END_COLOR, offTime)) yield return step;
        // Marks the flash as over, so that a later StopFlash doesn't overwrite a colour set since.
        _flashCycle = null;
    }

    private IEnumerable Blend(Colour to, float seconds)
    {
        // Read when the steps begin to run, not when Blend is called, so the way back starts from
        // the white that the first blend reached.
        var from = GetShaderColor();
        // With 1 second and a Delta of 0.25 the shares are 0, 0.25, 0.5 and 0.75. With 0 seconds
        // and time passing, it shows the old colour for one frame and then ends.
        for (var share = 0f; share < 1; share += Host.Clock.Delta / seconds)
        {
            SetShaderColor(Colour.Lerp(from, to, share));
            yield return null;
        }
        // The loop leaves before it paints a share of 1, so the exact goal is set here.
        SetShaderColor(to);
    }

    private IEnumerator Select()
    {
        // Counts in units of SELECT_TIME and wraps at 2, so it never ends by itself; StopSelect or
        // switching off the character ends it.
        for (var time = 0f; ; time = (time + Host.Clock.Delta / SELECT_TIME) % 2)
        {
            // Makes a triangle of the time: 0, 0.5, 1 and 1.5 give shares of 0, 0.5, 1 and 0.5.
            SetShaderColor(Colour.Lerp(DEFAULT_COLOR, SELECT_COLOR, 1 - MathF.Abs(1 - time)));
            yield return null;
        }
    }

    private void Paint()
    {
        // Up to the middle grey a channel dims, and above it the tint stays at 1; the rest becomes
        // light below. Alpha passes unchanged.
        var tint = new Colour(Dimmed(_colour.R), Dimmed(_colour.G), Dimmed(_colour.B), _colour.A);
        if (!_isUnlit) tint *= _limLight;
        var middle = DEFAULT_COLOR.R;
        // How far the average lies above the middle, from 0 to 1 for colours up to white:
        // SELECT_COLOR gives (200 - 127) / (255 - 127), about 0.57. Darker colours would be
        // negative and are held at 0.
        var light = MathF.Max(0, ((_colour.R + _colour.G + _colour.B) / 3 - middle) / (1 - middle));
        foreach (var part in _renderers)
            if (part.Exists()) (part.Tint, part.Light) = (tint, light);

        static float Dimmed(float channel) => MathF.Min(1, channel / DEFAULT_COLOR.R);
    }
}
