/*
 * Places a photo in a numbered set, with grade, hearts and order.
 */
namespace Zorpa;

public sealed class PhotoListToken : BaseToken
{
    public string? photo_id;
    public int set_no;
    public int grade;
    public int mission_heart;
    public int order;
}
