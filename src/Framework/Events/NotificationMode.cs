/*
 * Decides whether a broadcast without listeners is ignored, as by default, or throws.
 */
namespace Vanta;

public enum NotificationMode { DONT_REQUIRE_LISTENER, REQUIRE_LISTENER }
