/*
 * Hangs an aura effect on characters of grade SS_PLUS and shows, hides or layers it. SetUp calls
 * AttachHiddenFx and then ChangeHiddenFxLayer, in that order, so that a new aura gets its layer at
 * once. For characters without an aura the field stays null and the other methods do nothing.
 */
using System.Numerics;

namespace Zorpa;

// The aura around the rarest of all.
public sealed partial class CharacterBody
{
    private const string HIDDEN_FX_NAME = "FX_Hidden_Aura";

    private EffectIdentifier? _hiddenFx;

    /// <summary>Where the aura hangs; without it there is none.</summary>
    [Authored] private SceneObject? _hiddenFxPoint = null;

    public void AttachHiddenFx()
    {
        // An aura that is already there is kept, so setting the character up again doesn't add a
        // second. The grade is looked up by CharacterId, which must be set before; an unknown
        // character has no data and fails the pattern, too.
        if (_hiddenFx.Exists() || !_hiddenFxPoint.Exists() || CharacterData is not { Grade: (int)CharacterGrade.SS_PLUS }) return;
        _hiddenFx = EffectFactory.Instance.Pop(HIDDEN_FX_NAME);
        _hiddenFx.Attach(_hiddenFxPoint);
        _hiddenFx.Transform.LocalRotation = Quaternion.Identity;
        _hiddenFx.Simulate();
    }

    public void ActiveHiddenFx() => _hiddenFx?.Object.IsActive = true;

    public void DeActiveHiddenFx() => _hiddenFx?.Object.IsActive = false;

    public void ChangeHiddenFxLayer(string layer) => _hiddenFx?.SetSortingLayer(layer, 0);
}
