using System;
using System.IO;
using System.Net.Sockets;
using System.Threading;
using MailKit;
using MailKit.Net.Smtp;
using MailKit.Security;
using MimeKit;

namespace ZentrikFootball;

/// <summary>One feedback message, sent over SMTP with STARTTLS and the system's certificate validation.</summary>
public sealed record FeedbackMail(string UserName, string Email, string Feedback)
{
    const string Subject = "Feedback from beta tester about Zentrik Football";

    static readonly TimeSpan timeout = TimeSpan.FromSeconds(10);

    public string Body => $"User: {UserName}\nEmail: {Email}\n\nGave the following feedback:\n{Feedback}";

    /// <summary>Blocks until the server has answered. It touches no game state, so any thread may call it.</summary>
    /// <returns>What went wrong, in words for the player; null when the mail was accepted.</returns>
    public string? Send(MailSettings settings)
    {
        using var deadline = new CancellationTokenSource(timeout);
        using var client = new SmtpClient();
        try
        {
            using var message = new MimeMessage { Subject = Subject, Body = new TextPart("plain") { Text = Body } };
            message.From.Add(MailboxAddress.Parse(settings.Sender));
            message.To.Add(MailboxAddress.Parse(settings.Recipient));
            client.Timeout = (int)timeout.TotalMilliseconds;
            client.Connect(settings.Server, settings.Port, SecureSocketOptions.StartTls, deadline.Token);
            if (settings.Account.Length > 0)
                client.Authenticate(settings.Account, settings.Password, deadline.Token);
            client.Send(message, deadline.Token);
        }
        catch (Exception fault) when (Describe(fault) is { } reason)
        {
            return reason;
        }
        return null;
    }

    static string? Describe(Exception fault) => fault switch
    {
        OperationCanceledException or TimeoutException => "The mail server did not answer in time.",
        SslHandshakeException => "The mail server's certificate could not be verified.",
        NotSupportedException => "The mail server offers no encrypted connection or no login.",
        AuthenticationException => "The mail server refused the account's name or password.",
        ParseException => $"An address in {MailSettings.FileName} is not valid.",
        CommandException or ProtocolException or ServiceNotAuthenticatedException => "The mail server refused the message.",
        SocketException or IOException or ArgumentException => "The mail server could not be reached.",
        _ => null,
    };
}
