/*
 * Offers a picture, and the text that goes with it, to other programs through SDL's clipboard.
 * Make hands SDL a handle to an offer; SDL calls Give for each form that is asked for, and End
 * once the offer is replaced or cleared.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using static SDL.SDL3;

namespace Zorpa.Engine;

/// <summary>
/// What other programs get from the system's clipboard, each in the form it asks for, until somebody copies something else.
/// </summary>
internal sealed unsafe class ClipboardOffer
{
    private const string PictureForm = "image/png";

    private static readonly string[] TextForms = ["text/plain;charset=utf-8", "UTF8_STRING", "text/plain"];

    private readonly byte[] _text;
    private readonly byte[] _png;

    private ClipboardOffer(string text, byte[] png)
    {
        // The system reads them where they lie.
        _text = GC.AllocateUninitializedArray<byte>(Encoding.UTF8.GetByteCount(text), pinned: true);
        Encoding.UTF8.GetBytes(text, _text);
        _png = GC.AllocateUninitializedArray<byte>(png.Length, pinned: true);
        png.CopyTo(_png, 0);
    }

    public static void Make(string text, byte[] png)
    {
        // Without a picture SDL's own text clipboard does, and no offer is made.
        if (png is [])
        {
            SDL_SetClipboardText(text);
            return;
        }
        // An empty text is not offered at all.
        string[] forms = text == "" ? [PictureForm] : [PictureForm, .. TextForms];
        var names = forms.Select(Marshal.StringToCoTaskMemUTF8).ToArray();
        // The handle keeps the offer from the collector while only SDL knows of it; End frees it.
        var offer = GCHandle.ToIntPtr(GCHandle.Alloc(new ClipboardOffer(text, png)));
        fixed (nint* first = names) SDL_SetClipboardData(&Give, &End, offer, (byte**)first, (nuint)names.Length);
        // The names are needed only during the call, unlike the offer.
        foreach (var name in names) Marshal.FreeCoTaskMem(name);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static nint Give(nint offer, byte* form, nuint* size)
    {
        var all = (ClipboardOffer)GCHandle.FromIntPtr(offer).Target!;
        // Whatever is not the picture's form gets the UTF-8 text, without a closing zero, so the
        // size must be told.
        var data = Marshal.PtrToStringUTF8((nint)form) == PictureForm ? all._png : all._text;
        *size = (nuint)data.Length;
        return Marshal.UnsafeAddrOfPinnedArrayElement(data, 0);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void End(nint offer) => GCHandle.FromIntPtr(offer).Free();
}
