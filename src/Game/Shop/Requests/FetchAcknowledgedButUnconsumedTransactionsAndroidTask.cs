/*
 * Asks the server for the purchases that IapManagerAndroid offers to restore as ungiven
 * transactions.
 */
using Quorvin.Iap;

namespace Quorvin.Network;

public class FetchAcknowledgedButUnconsumedTransactionsAndroidTask() : ApiTask<AcknowledgedButUnconsumedAndroid>(Get, "/iap_rails/googleplay_process_orders");
