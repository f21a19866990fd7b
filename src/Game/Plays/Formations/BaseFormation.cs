namespace ZentrikFootball;

public enum BaseFormation
{
    None, I_Form, Split_Back, Single_Back, Shotgun, Pistol, Empty, Goalline, Hail_Mary, Strong_I, Weak_I, Wildcat, Special_Teams,
    Kickoff, Kick_Return, Six_Two, Five_Three, Four_Four, Four_Three, Three_Four, Nickel, Dime,
}
