using ZentrikFootball;

namespace ControllerSupport;

// Every query answers false or 0 when nobody answers for the player or his device lacks the action.
public sealed partial class UserManager
{
    public bool Action1WasPressed(Player player) => ActionsOf(player)?.Action1?.WasPressed == true;
    public bool Action1IsPressed(Player player) => ActionsOf(player)?.Action1?.IsPressed == true;
    public bool Action2WasPressed(Player player) => ActionsOf(player)?.Action2?.WasPressed == true;
    public bool Action2IsPressed(Player player) => ActionsOf(player)?.Action2?.IsPressed == true;
    public bool Action3WasPressed(Player player) => ActionsOf(player)?.Action3?.WasPressed == true;
    public bool Action3IsPressed(Player player) => ActionsOf(player)?.Action3?.IsPressed == true;
    public bool Action4WasPressed(Player player) => ActionsOf(player)?.Action4?.WasPressed == true;
    public bool Action4IsPressed(Player player) => ActionsOf(player)?.Action4?.IsPressed == true;

    public bool StartWasPressed(Player player) => ActionsOf(player)?.Start?.WasPressed == true;
    public bool OptionWasPressed(Player player) => ActionsOf(player)?.Options?.WasPressed == true;
    public bool MenuWasPressed(Player player) => ActionsOf(player)?.Menu?.WasPressed == true;
    public bool BackWasPressed(Player player) => ActionsOf(player)?.Back?.WasPressed == true;
    public bool ViewWasPressed(Player player) => ActionsOf(player)?.View?.WasPressed == true;

    public bool LeftBumperWasPressed(Player player) => ActionsOf(player)?.LeftBumper?.WasPressed == true;
    public bool LeftBumperIsPressed(Player player) => ActionsOf(player)?.LeftBumper?.IsPressed == true;
    public bool RightBumperWasPressed(Player player) => ActionsOf(player)?.RightBumper?.WasPressed == true;
    public bool RightBumperIsPressed(Player player) => ActionsOf(player)?.RightBumper?.IsPressed == true;
    public bool LeftTriggerWasPressed(Player player) => ActionsOf(player)?.LeftTrigger?.WasPressed == true;
    public bool LeftTriggerIsPressed(Player player) => ActionsOf(player)?.LeftTrigger?.IsPressed == true;
    public bool LeftTriggerWasReleased(Player player) => ActionsOf(player)?.LeftTrigger?.WasReleased == true;
    public bool RightTriggerWasPressed(Player player) => ActionsOf(player)?.RightTrigger?.WasPressed == true;
    public bool RightTriggerIsPressed(Player player) => ActionsOf(player)?.RightTrigger?.IsPressed == true;
    public bool RightTriggerWasReleased(Player player) => ActionsOf(player)?.RightTrigger?.WasReleased == true;
    public bool LeftStickButtonWasPressed(Player player) => ActionsOf(player)?.LeftStickButton?.WasPressed == true;
    public bool LeftStickButtonIsPressed(Player player) => ActionsOf(player)?.LeftStickButton?.IsPressed == true;
    public bool RightStickButtonWasPressed(Player player) => ActionsOf(player)?.RightStickButton?.WasPressed == true;
    public bool RightStickButtonIsPressed(Player player) => ActionsOf(player)?.RightStickButton?.IsPressed == true;

    public bool DPadButtonLeftWasPressed(Player player) => ActionsOf(player)?.DPadButtonLeft?.WasPressed == true;
    public bool DPadButtonLeftIsPressed(Player player) => ActionsOf(player)?.DPadButtonLeft?.IsPressed == true;
    public bool DPadButtonRightWasPressed(Player player) => ActionsOf(player)?.DPadButtonRight?.WasPressed == true;
    public bool DPadButtonRightIsPressed(Player player) => ActionsOf(player)?.DPadButtonRight?.IsPressed == true;
    public bool DPadButtonUpWasPressed(Player player) => ActionsOf(player)?.DPadButtonUp?.WasPressed == true;
    public bool DPadButtonUpIsPressed(Player player) => ActionsOf(player)?.DPadButtonUp?.IsPressed == true;
    public bool DPadButtonDownWasPressed(Player player) => ActionsOf(player)?.DPadButtonDown?.WasPressed == true;
    public bool DPadButtonDownIsPressed(Player player) => ActionsOf(player)?.DPadButtonDown?.IsPressed == true;

    public Vector2 LeftStick(Player player) => ActionsOf(player)?.RotateLeft.Value ?? default;
    public float LeftStickX(Player player) => LeftStick(player).X;
    public float LeftStickY(Player player) => LeftStick(player).Y;
    public Vector2 RightStick(Player player) => ActionsOf(player)?.RotateRight?.Value ?? default;
    public float RightStickX(Player player) => RightStick(player).X;
    public float RightStickY(Player player) => RightStick(player).Y;
    public float ScrollWheel(Player player) => ActionsOf(player)?.ScrollWheel?.Value ?? 0;

    UserActions? ActionsOf(Player player) => GetUser(player)?.Actions;
}
