namespace Zorpa;

/// <summary>
/// Where a step's words stand: beside the guide on its left or right, alone, or at whoever stands on the shooter. 1 is the highest
/// place, 6 the lowest, and "Next" goes on with a tap anywhere.
/// </summary>
public enum TutorialSpeechType
{
    None,
    Char_Left_1, Char_Left_2, Char_Left_3, Char_Left_4, Char_Left_5, Char_Left_6,
    Char_Left_1_Next, Char_Left_2_Next, Char_Left_3_Next, Char_Left_4_Next, Char_Left_5_Next, Char_Left_6_Next,
    Char_Right_1, Char_Right_2, Char_Right_3, Char_Right_4, Char_Right_5,
    Char_Right_1_Next, Char_Right_2_Next, Char_Right_3_Next, Char_Right_4_Next, Char_Right_5_Next, Char_Right_6_Next,
    Normal_1, Normal_2, Normal_3, Normal_4, Normal_5, Normal_6,
    Normal_Next1, Normal_Next2, Normal_Next3, Normal_Next4, Normal_Next5, Normal_Next6, Normal_Next7,
    On_Char,
}
