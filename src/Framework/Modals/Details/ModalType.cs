/*
 * Tells dialog kinds apart; Text is the value of an unset modalType.
 */
namespace Vanta;

public enum ModalType { Text, Icon, Picture, Video }
